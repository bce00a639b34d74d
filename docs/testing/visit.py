#!/usr/bin/env python3
"""Plays the app from outside: goes from home into a game and saves what it sees there.

Start the app first: ZORBLY_DEVELOPMENT=1 ./play
Then: docs/testing/visit.py [NAME OF WHAT TO TOUCH] [PICTURE.jpg]
"""
import base64, json, os, socket, struct, sys, time


class App:
    def __init__(self, port=int(os.environ.get("ZORBLY_PORT", 5001))):
        self.connection = socket.create_connection(("127.0.0.1", port))
        self.stream = self.connection.makefile("rb")
        self.number = 0

    def ask(self, method, *params):
        self.number += 1
        body = json.dumps({"jsonrpc": "2.0", "method": method, "params": params, "id": self.number}).encode()
        self.connection.sendall(struct.pack("<i", len(body)) + body)
        length, = struct.unpack("<i", self.stream.read(4))
        answer = json.loads(self.stream.read(length))
        if "error" in answer:
            raise RuntimeError(answer["error"]["message"])
        return answer["result"]

    def things(self):
        """Everything on the screen, parents first."""
        waiting = [self.ask("Dump")]
        while waiting:
            thing = waiting.pop()
            yield thing
            waiting += reversed(thing.get("children", []))

    def wait_for(self, name, seconds=60):
        end = time.monotonic() + seconds
        while time.monotonic() < end:
            for thing in self.things():
                if thing["name"] == name and "pos" in thing:
                    return thing
            time.sleep(0.2)
        raise TimeoutError(f"{name} never came")

    def touch(self, name):
        self.ask("Touch", *self.wait_for(name)["pos"])

    def save_picture(self, file):
        data, _ = self.ask("Screenshot")
        with open(file, "wb") as picture:
            picture.write(base64.b64decode(data))


def main(name="PlayFish", picture="visit.jpg"):
    app = App()
    app.touch(name)
    time.sleep(8)
    print(*[thing["name"] for thing in app.things()][:40], sep=", ")
    app.save_picture(picture)


if __name__ == "__main__":
    main(*sys.argv[1:])
