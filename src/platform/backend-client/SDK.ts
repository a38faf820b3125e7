import { recordWith, text } from './answers';
import { BroadcastUpdates, type BroadcastSettings } from './BroadcastUpdates';
import { Login } from './Login';
import type { Operation } from './Operation';
import { createOperationGroups, type OperationGroups } from './operationGroups';
import { toRequest } from './operationRequest';
import { operations } from './operations';
import {
  HeaderNames,
  Paths,
  type OAuth2Config,
  type OAuth2Token,
  type TokenGrant,
} from './protocol';
import { isUnauthorised, loginIsOver, RequestError, toSilence } from './RequestError';
import { sendJsonRequest, sendRequest } from './sendRequest';

// What was asked for may be done although the answer is late, so writes are given up later.
const READ_TIMEOUT_MS = 30_000;
const WRITE_TIMEOUT_MS = 60_000;

/** Where a refusal ends a login, or takes a charge from its driver. */
const GRAVE = new Set<string>([
  Paths.token,
  operations.profile.getProfile.path,
  operations.settings.getSettingUser.path,
  operations.sessions.getSessionBySessionId.path,
]);

function isGrave({ config, response }: RequestError) {
  const status = response?.status ?? 500;
  // Who has tried too often can do it again.
  return status === 401 || (status < 500 && status !== 429 && GRAVE.has(config.url));
}

// The constructor adds the operations' groups.
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface SDK extends OperationGroups {}

/** The operator's backend. A call that fails rejects with a `RequestError`. */
export class SDK {
  private readonly headers: Record<string, string> = {};
  private login: Login | null = null;
  private broadcastUpdates: BroadcastUpdates | null = null;
  /** How many have come to an end. */
  private writes = 0;

  constructor(
    /** Every request takes it anew, so that tests can change it. */
    public apiHost: string,
    private readonly oauth: OAuth2Config,
    private readonly options: { timeoutMs?: number } | undefined,
    /** Gets every new and every refreshed token. */
    private readonly onToken: (token: OAuth2Token, isRefreshed: boolean) => void,
  ) {
    Object.assign(
      this,
      createOperationGroups((operation, values) => this.call(operation, values)),
    );
  }

  setToken(token: OAuth2Token | null) {
    const refresh = ({ refreshToken }: OAuth2Token) =>
      this.requestToken({ grantType: 'refresh', refreshToken });
    this.login?.end();
    this.login = token && new Login(token, refresh, (next) => this.onToken(next, true));
  }

  removeToken() {
    this.setToken(null);
  }

  /** The operations for somebody who isn't signed in yet. What he is refused says nothing about who is. */
  as(token: OAuth2Token): OperationGroups {
    return createOperationGroups((operation, values) =>
      this.send(operation, values, token).catch((error) => {
        throw toSilence(error);
      }),
    );
  }

  setLanguage(tag: string) {
    this.headers[HeaderNames.language] = tag;
  }

  setInternalAppVersion(version: string) {
    this.headers[HeaderNames.appVersion] = version;
  }

  setDeviceId(id: string) {
    this.headers[HeaderNames.deviceId] = id;
  }

  setPlatform(platform: 'android' | 'ios') {
    this.headers[HeaderNames.platform] = platform;
  }

  // A `signal` ends the login while it is under way.

  acquireToken(email: string, password: string, signal?: AbortSignal) {
    return this.acquire({ grantType: 'password', email, password }, signal);
  }

  acquireLoginLinkToken(code: string, signal?: AbortSignal) {
    return this.acquire({ grantType: 'login-link', code }, signal);
  }

  acquireOtpCodeToken(code: string, signal?: AbortSignal) {
    return this.acquire({ grantType: 'pin', code }, signal);
  }

  acquireAdHocToken(signal?: AbortSignal) {
    return this.acquire({ grantType: 'ad-hoc' }, signal);
  }

  loginGrantType(
    token: string,
    grantType: 'third-party',
    provider: string,
    country: string,
    signal?: AbortSignal,
  ) {
    return this.acquire({ grantType, token, provider, country }, signal);
  }

  register(
    email: string,
    password: string,
    country: string,
    terms: unknown,
    language: string,
    signal?: AbortSignal,
  ) {
    const account = { email, password, country, terms, language };
    return this.acquire({ grantType: 'registration', ...account }, signal);
  }

  /** Gives the text of a document, wherever it stands. */
  async get(address: string) {
    const { origin, pathname, protocol } = new URL(address);
    if (!['http:', 'https:'].includes(protocol)) {
      throw new RequestError('Only web addresses can be read', { method: 'GET', url: pathname });
    }
    const request = { method: 'GET', url: address, timeout: this.timeoutOf('GET') };
    // Who the user is concerns nobody but the backend.
    if (origin !== new URL(this.apiHost).origin) return sendRequest(request, pathname);
    return this.authorise((token) =>
      sendRequest({ ...request, headers: this.headersWith(token) }, pathname),
    );
  }

  getBroadcastUpdates() {
    return this.broadcastUpdates;
  }

  setUpBroadcastUpdates(settings: BroadcastSettings) {
    this.broadcastUpdates ??= new BroadcastUpdates(settings, (send) => this.authorise(send));
    this.broadcastUpdates.settings = settings;
    return this.broadcastUpdates;
  }

  private async call(operation: Operation, values: unknown[]): Promise<unknown> {
    const country = values[operation.names.indexOf('country')];
    if (country) this.headers[HeaderNames.country] = String(country);

    const { login, writes } = this;
    const answer = this.authorise((token) => this.send(operation, values, token));
    // What an earlier user is told is none of the present one's business.
    await answer.catch(() => {});
    if (!operation.isOpen && login !== this.login) {
      throw loginIsOver({ method: operation.method, url: operation.path });
    }
    // Whether or not its own answer came, it may have been carried out.
    if (operation.isWrite) this.writes += 1;
    const told = await answer;
    // A read that began before a write may know nothing of it, and would undo what that has shown.
    const isOld = operation.method === 'GET' && writes !== this.writes;
    return isOld ? this.call(operation, values) : told;
  }

  private async send(operation: Operation, values: unknown[], token?: OAuth2Token) {
    const request = toRequest(operation, values);
    return sendJsonRequest(
      {
        ...request,
        url: `${this.apiHost}${Paths.operations}${request.url}`,
        headers: this.headersWith(token),
        timeout: this.timeoutOf(request.method),
      },
      operation.path,
      operation.answer,
    );
  }

  /** A server on the way refuses whatever it is asked: a grave refusal counts only while the backend answers others. */
  private async weigh(error: unknown): Promise<unknown> {
    if (!(error instanceof RequestError) || !isGrave(error)) return error;
    return this.send(operations.settings.getSettingOperator, []).then(
      () => error,
      () => toSilence(error),
    );
  }

  private async authorise<Answer>(send: (token?: OAuth2Token) => Promise<Answer>): Promise<Answer> {
    const { login } = this;
    try {
      return await (login ? login.authorise(send) : send());
    } catch (error) {
      const failure = await this.weigh(error);
      // An answer to an earlier user, for which the present one must not be signed out.
      if (login !== this.login && isUnauthorised(error)) throw loginIsOver(error.config);
      throw failure;
    }
  }

  private async acquire(grant: TokenGrant, signal?: AbortSignal) {
    const token = await this.requestToken(grant, signal);
    this.onToken(token, false);
    return token;
  }

  private async requestToken(grant: TokenGrant, signal?: AbortSignal) {
    const request = {
      method: 'POST',
      url: `${this.apiHost}${Paths.token}`,
      headers: this.headers,
      data: { ...this.oauth, ...grant },
      timeout: this.timeoutOf('POST'),
      signal,
    };
    return sendJsonRequest(request, Paths.token, tokenAnswer).catch(async (error) => {
      throw await this.weigh(error);
    });
  }

  private headersWith(token?: OAuth2Token) {
    if (!token) return this.headers;
    return { ...this.headers, [HeaderNames.authorization]: `Bearer ${token.accessToken}` };
  }

  private timeoutOf(method: string) {
    return this.options?.timeoutMs ?? (method === 'GET' ? READ_TIMEOUT_MS : WRITE_TIMEOUT_MS);
  }
}

const tokenAnswer = recordWith<OAuth2Token>({ accessToken: text });
