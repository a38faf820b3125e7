/** What the user answered when he was asked about notifications. */
export enum PermissionStatus {
  NotDetermined,
  Denied,
  Authorized,
}
