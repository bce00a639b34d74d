/*
 * Offers ready-made tweens for sprites, materials, cameras, scene looks and sounds. Each verb
 * hands a getter, a setter and an end value to Change in TweenVerbs, which wraps them in a
 * ValueTween and starts it. The getter runs when the tween begins, not when the verb is called, so
 * a tween that waits starts from the value it finds then.
 */
namespace Engine;

/// <summary>How sprites, materials, cameras and sounds change.</summary>
public static class SceneTweens
{
    extension(ITweenTarget<SpriteRenderer> who)
    {
        public Tween<SpriteRenderer> ColorTo(Color color, float seconds) =>
            who.Change(static it => it.Color, static (it, value) => it.Color = value, color, seconds);
        // Writes the alpha channel alone, while ColorTo writes all four. If both run on one
        // sprite, the one that steps later in a frame decides the alpha.
        public Tween<SpriteRenderer> FadeTo(float alpha, float seconds) =>
            who.Change(static it => it.Color.a, static (it, value) => it.Color.a = value, alpha, seconds);
    }

    extension(ITweenTarget<Material> who)
    {
        public Tween<Material> FloatTo(string property, float value, float seconds)
        {
            // The name is looked up once here, and both lambdas capture the number, so no step has
            // to look it up again.
            int number = Shader.PropertyNumber(property);
            return who.Change(it => it.GetFloat(number), (it, value) => it.SetFloat(number, value), value, seconds);
        }

        public Tween<Material> ColorTo(Color color, float seconds, string property = "_Color")
        {
            int number = Shader.PropertyNumber(property);
            return who.Change(it => it.GetColor(number), (it, value) => it.SetColor(number, value), color, seconds);
        }

        public Tween<Material> FadeTo(float alpha, float seconds, string property = "_Color")
        {
            int number = Shader.PropertyNumber(property);
            // Reads the colour afresh at each step and replaces only its alpha, so changes made to
            // red, green and blue meanwhile survive.
            return who.Change(it => it.GetColor(number).a, (it, value) => it.SetColor(number, it.GetColor(number).WithAlpha(value)), alpha, seconds);
        }

        public Tween<Material> VectorTo(string property, Vector4 vector, float seconds)
        {
            int number = Shader.PropertyNumber(property);
            // Change has overloads for float, Vector2, Vector3 and Color only, so the four numbers
            // travel as a Color and are turned back for SetVector.
            return who.Change(it => (Color)it.GetVector(number), (it, value) => it.SetVector(number, value), vector, seconds);
        }

        /// <summary>Slides a texture over its surface.</summary>
        public Tween<Material> SlideTo(Vector2 offset, float seconds, string texture = "_MainTex") =>
            who.Change(it => it.GetTextureOffset(texture), (it, value) => it.SetTextureOffset(texture, value), offset, seconds);
    }

    extension(ITweenTarget<Camera> who)
    {
        /// <summary>For orthographic cameras.</summary>
        public Tween<Camera> SizeTo(float size, float seconds) =>
            who.Change(static it => it.OrthographicSize, static (it, value) => it.OrthographicSize = value, size, seconds);
        public Tween<Camera> FieldOfViewTo(float degrees, float seconds) =>
            who.Change(static it => it.FieldOfView, static (it, value) => it.FieldOfView = value, degrees, seconds);
    }

    extension(ITweenTarget<SceneLook> who)
    {
        /// <summary>Changes light and air little by little.</summary>
        public Tween<SceneLook> BlendTo(Look look, float seconds)
        {
            // What is tweened is a share from 0 to 1, not the look itself. The getter is there for
            // its side effect: when the tween begins, it stores the current look in before and
            // returns 0 as the start. The value given here only fills the variable until then.
            var before = look;
            return who.Change(it => { before = it.Look; return 0f; }, (it, share) => it.Look = Look.Mix(before, look, share), 1, seconds);
        }
    }

    extension(ITweenTarget<AudioSource> who)
    {
        public Tween<AudioSource> VolumeTo(float volume, float seconds) =>
            who.Change(static it => it.Volume, static (it, value) => it.Volume = value, volume, seconds);
    }
}
