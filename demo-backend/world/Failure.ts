/** Thrown by whatever can't answer: the status and body that the client gets instead. */
export class Failure extends Error {
  constructor(
    readonly status: number,
    readonly body: { message: string } & Record<string, unknown>,
  ) {
    super(body.message);
  }
}
