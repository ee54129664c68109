export type HostedLoginRequest = {
  /** The identity provider's address, without a path. */
  address: string;
  clientId: string;
  scopes: string[];
  parameters: Record<string, string | undefined>;
};

export type HostedLoginCredentials = {
  accessToken: string;
  refreshToken?: string;
  idToken?: string;
  /** Seconds. */
  expiresIn?: number;
  tokenType: string;
  scope?: string;
};

/** Carries the identity provider's error code, or "cancelled" when the customer closed the page. */
export class HostedLoginError extends Error {
  readonly code: string;

  constructor(code: string, description?: string | null) {
    super(description ?? code);
    this.code = code;
  }
}

/** Opens the identity provider's own sign-in page in a browser that forgets it afterwards. */
export async function openHostedLogin(
  request: HostedLoginRequest,
): Promise<HostedLoginCredentials> {
  const { AuthRequest, exchangeCodeAsync, makeRedirectUri, Prompt } = await import(
    'expo-auth-session'
  );
  const { address, clientId, scopes, parameters } = request;
  const redirectUri = makeRedirectUri({ path: 'signed-in' });
  const authRequest = new AuthRequest({
    clientId,
    redirectUri,
    scopes,
    prompt: Prompt.Login,
    extraParams: withValue(parameters),
  });

  const result = await authRequest.promptAsync(
    { authorizationEndpoint: `${address}/authorize` },
    { preferEphemeralSession: true },
  );
  if (result.type === 'error') {
    throw new HostedLoginError(result.params.error ?? 'unknown', result.error?.description);
  }
  if (result.type !== 'success') throw new HostedLoginError('cancelled');

  return exchangeCodeAsync(
    {
      clientId,
      redirectUri,
      code: result.params.code ?? '',
      extraParams: { code_verifier: authRequest.codeVerifier ?? '' },
    },
    { tokenEndpoint: `${address}/oauth/token` },
  );
}

const withValue = (parameters: Record<string, string | undefined>): Record<string, string> =>
  Object.fromEntries(
    Object.entries(parameters).flatMap(([name, value]) => (value ? [[name, value]] : [])),
  );
