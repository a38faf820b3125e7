/** The application's short name. */
export const APP_NAME = 'charge';

/** Where the team's deployments for development and test stand. */
export const APP_DOMAIN = '.dev.charge.example';
export const APP_DOMAIN_TEST = '.test.dev.charge.example';

/** Servers on a developer's own machine. */
export const ALT_APP_DOMAIN = '.local.charge.example';
export const APP_PREFIX = 'backend-';

export const DEFAULT_ENDPOINT = '';
export const DEFAULT_ENDPOINTS: Record<string, string> = {};
