export interface JwtPort {
  /** The claims, unverified; null for a text that is no token. */
  decode(token: string): Record<string, unknown> | null;
  /** Signs with HS256. */
  sign(claims: Record<string, unknown>, secret: string): Promise<string>;
}
