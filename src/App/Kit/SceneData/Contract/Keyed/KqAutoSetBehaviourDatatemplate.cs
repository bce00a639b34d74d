/*
 * Holds two C# source texts with places such as #类名# to fill: one for a class of static accessors,
 * one for two classes of members. The accessors' code looks its object up by ID while its static
 * field is null, then keeps it there and hangs ReleaseMemory on DestoryAc, so that the release
 * runs when the object ends.
 */
namespace Lumetto.CodingTools;

/// <summary>The texts from which a tool makes the accessors of a <see cref="KqAutoSetBehaviourData"/>. It fills in what stands between #.</summary>
public static class KqAutoSetBehaviourDatatemplate
{
    public static readonly string Class = """
        using Engine;
        using System.Collections;
        using System.Collections.Generic;
        using Lumetto.CodingTools;
        using Fernhold;
        using System;

        public class #类名#
        {
            public static KqAutoSetBehaviourData _KqAutoSetBehaviourData;

            public #类名#() { OnSingletonInit(); }

            public static void OnSingletonInit()
            {
                if (_KqAutoSetBehaviourData != null) return;
                _KqAutoSetBehaviourData = VrelObjectRegistry.GetByID(#ID#).Get<KqAutoSetBehaviourData>();
                _KqAutoSetBehaviourData.DestoryAc = ReleaseMemory;
            }

            #成员#


            #集合#

            public static void ReleaseMemory()
            {
                #释放#
                Log.Info("场景数据插件静态内存已释放!");
            }
        }
        """;

    /// <summary>
    /// With Door filled in for #类名#, this declares DoorField and DoorList.
    /// </summary>
    public static readonly string Const = """
        public class #类名#Field
        {
            #字段成员#
        }

        public class #类名#List
        {
            #集合成员#
        }
        """;
}
