import { buildBrowserApp } from '../scripts/buildBrowserApp';

/** All journeys try the app as its sources stand now. */
export default function setUp() {
  process.env.BROWSER_APP = buildBrowserApp();
}
