#!/usr/bin/env python3
"""Plays a whole race from outside: from home to the festival and home again. It knows only what is on the screen.

Start the app first: ZORBLY_DEVELOPMENT=1 ./play
Then: docs/testing/race.py [PICTURE.jpg]     which is taken at the festival
"""
import sys, time
from visit import App

SWIPES = {"RightTip": (0.15, 0), "LeftTip": (-0.15, 0), "UpTip": (0, -0.2)}


def swipe(app, across, up=0):
    app.ask("Touch", 0.5 - across / 2, 0.7 - up / 2, 0.5 + across / 2, 0.7 + up / 2, 0.15)


def nearest_rocket(things):
    """Where it is from the middle of the screen; the nearest one is the lowest above the car."""
    ahead = [thing["pos"] for thing in things if thing["name"] == "Rocket" and 0.3 < thing["pos"][1] < 0.62]
    return max(ahead, key=lambda place: place[1])[0] - 0.5 if ahead else 0


def race(app, picture):
    app.touch("PlayRunner")
    has_begun = has_picture = False
    while True:
        things = list(app.things())
        seen = {thing["name"]: thing for thing in things}
        tip = next((way for name, way in SWIPES.items() if name in seen), None)
        if "PlayRunner" in seen:
            if has_begun:
                return
        elif "Final" in seen:
            if not has_picture:
                app.save_picture(picture)
                has_picture = True
            app.touch("Home")
        elif "看广告充电" in seen:     # the car needs power
            app.touch("看广告充电")
        elif tip:
            swipe(app, *tip)
        elif "Hand" in seen:           # it waves at the sky: a firework for each touch
            app.ask("Touch", 0.4, 0.2)
        elif abs(way := nearest_rocket(things)) > 0.06:
            swipe(app, 0.15 if way > 0 else -0.15)
        has_begun = has_begun or "PlayRunner" not in seen
        time.sleep(0.3)


if __name__ == "__main__":
    start = time.monotonic()
    race(App(), *(sys.argv[1:] or ["festival.jpg"]))
    print(f"Home again after {time.monotonic() - start:.0f} s")
