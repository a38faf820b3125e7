import { withMainActivity, type ConfigPlugin } from 'expo/config-plugins';

const START = '  override fun onCreate(savedInstanceState: Bundle?) {\n';

/** A link that comes before the JavaScript runs would be lost. So it is found like one that starts the app. */
const KEEP_LINK = `  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }

`;

/** Whoever comes back to an app that Android had ended would be led by the link again that once opened it. */
const FORGET_LINK = `    val fromHistory = android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY
    if (savedInstanceState != null || (intent.flags and fromHistory) != 0) intent.data = null
`;

/** An Android app follows the link that opens it, and no older one. */
const withNewestLink: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(START)) throw new Error('MainActivity has no onCreate');
    if (!contents.includes(KEEP_LINK)) {
      mod.modResults.contents = contents.replace(START, KEEP_LINK + START + FORGET_LINK);
    }
    return mod;
  });

export default withNewestLink;
