/*
 * Builds the browser app first, since the demo backend needs its result as web root, then shows
 * where the app runs.
 */
import { startDemoBackend } from '../demo-backend';
import { buildBrowserApp } from './buildBrowserApp';
import { showApp } from './showApp';

const port = Number(process.env.PORT || 4000);

startDemoBackend({ port, webRoot: buildBrowserApp() }).then(
  ({ url }) => showApp(url),
  (error) => {
    if (error.code !== 'EADDRINUSE') throw error;
    console.error(`Port ${port} is taken. Choose another one: PORT=${port + 1} npm start`);
    process.exit(1);
  },
);
