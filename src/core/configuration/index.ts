/*
 * Hands the operator's configuration to the app and derives from it which provider logins are
 * enabled.
 */
import operator from '@operator';

export const backendConfiguration = operator.backend;
export const integrationConfiguration = operator.integration;

const { google } = integrationConfiguration;

/**
 * The key's presence decides, not its value.
 */
export const hasGoogleLoginEnabled = google !== undefined && 'clientId' in google;
export const hasFacebookLoginEnabled = 'facebook' in integrationConfiguration;
