/** Both are JSON Web Tokens. */
export interface TokenPair {
  accessToken: string;
  refreshToken: string;
}
