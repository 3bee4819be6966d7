/** The login token as the sign-in replies it; kept whole on the device. */
export interface OauthRecord {
  access_token: string;
  token_type: string;
  express_in?: number;
}
