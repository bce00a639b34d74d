// A glow around something that stands close to the ground: its lower half isn't cut off there.
// It comes after the ground and before what shines, whose materials need a higher queue.
@include Glow
@queue 2400
@depth off
