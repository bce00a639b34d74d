using Studio;

Kiln.Folder = "build/clay";

if (args is ["sheet", var path])
{
    ContactSheet.Save(path);
    return 0;
}
if (args is ["try", var name, var target])
{
    var model = Cast.Models.First(each => each().Name == name)();
    using var picture = ContactSheet.Motions(model);
    ContactSheet.Save(picture, target);
    return 0;
}
Console.Error.WriteLine("studio sheet <file.png>          all models and pictures at a glance\nstudio try <model> <file.png>    one model from all sides, and its motions");
return 1;
