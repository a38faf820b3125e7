import type { OAuth2Token } from './protocol';
import { isUnauthorised, RequestError } from './RequestError';

const REFUSALS = [400, 401, 403];

/** A user's token from sign-in to logout. It is renewed when it expires. */
export class Login {
  private isOver = false;
  private renewal?: Promise<void>;

  constructor(
    private token: OAuth2Token,
    private readonly refresh: (token: OAuth2Token) => Promise<OAuth2Token>,
    private readonly onRenewed: (token: OAuth2Token) => void,
  ) {}

  /** A refresh that is still on its way has no effect any more. */
  end() {
    this.isOver = true;
  }

  /** Sends with the token; when it has expired, again with the next one. */
  async authorise<Answer>(
    send: (token: OAuth2Token) => Promise<Answer>,
    mayRenew = true,
  ): Promise<Answer> {
    const { token } = this;
    try {
      return await send(token);
    } catch (error) {
      if (!isUnauthorised(error)) throw error;
      // Another request may have renewed it by now, and the phone have slept until that one has expired, too.
      const isLast = token === this.token;
      if (isLast && mayRenew) await this.renew();
      if (token === this.token) throw this.isOver ? toRefusal(error) : error;
      return this.authorise(send, mayRenew && !isLast);
    }
  }

  /** One refresh serves all requests that wait for it. */
  private renew() {
    this.renewal ??= this.exchangeToken().finally(() => {
      this.renewal = undefined;
    });
    return this.renewal;
  }

  private async exchangeToken() {
    if (this.isOver) return;
    try {
      const { refreshToken } = this.token;
      const token = await this.refresh(this.token);
      if (this.isOver) return;
      // Not every renewal brings a new one.
      this.token = { ...token, refreshToken: token.refreshToken || refreshToken };
      this.onRenewed(this.token);
    } catch (error) {
      const isRefused =
        error instanceof RequestError && REFUSALS.includes(error.response?.status ?? 0);
      // Whatever else went wrong may pass: the user stays signed in.
      if (!isRefused) throw error;
      this.isOver = true;
    }
  }
}

/** Whoever has refused the token: the backend doesn't renew it. */
const toRefusal = ({ message, config, code, response }: RequestError) =>
  new RequestError(message, config, code, { status: 401, data: response?.data ?? {} });
