/*
 * Starts the demo backend with the port and URL given as arguments.
 */
import { startDemoBackend } from '../demo-backend';

const [port, url] = process.argv.slice(2);

void startDemoBackend({ port: Number(port), url });
