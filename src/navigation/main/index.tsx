export * from './beyondSignIn';
