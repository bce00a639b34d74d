/*
 * Holds the report that OnResult reads from the host's JSON: a ResultData wraps one
 * ResultDataResult, which carries a list of details. OnResult takes its score from result.overall
 * alone and hands the whole object to the callback that asked for ResultData.
 */
namespace Lumetto.CodingTools;

// The host's report on how something was said. Its JSON is read by these names.
public partial class VoiceRecognizer
{
    public class ResultData
    {
        public string? tokenId { get; set; }
        public string? refText { get; set; }
        /// <summary>
        /// Null if the report has no such part. OnResult then gives 0, which StoryVoiceRecognizer
        /// handles apart from a low score above 0.
        /// </summary>
        public ResultDataResult? result { get; set; }
    }

    public class ResultDataResult
    {
        /// <summary>The score of it all.</summary>
        public int overall { get; set; }
        public int wavetime { get; set; }
        public int precision { get; set; }
        public int phn { get; set; }
        public string? res { get; set; }
        public int rank { get; set; }
        public int delaytime { get; set; }
        public int systime { get; set; }
        public int tone { get; set; }
        public int pron { get; set; }

        /// <summary>One for each character.</summary>
        public List<ResultDataResultDetail>? details { get; set; }
    }

    public class ResultDataResultDetail
    {
        public int pron { get; set; }
        public int dur { get; set; }
        public string? chn_char { get; set; }
        public int phn { get; set; }
        public List<int>? confidence { get; set; }
        public int overall { get; set; }
        public int tone { get; set; }
        public int tonescore { get; set; }
    }
}
