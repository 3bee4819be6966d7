import { isWeb } from './platform';

export type Environment = 'dev' | 'test' | 'prepub' | 'production';

/** API host and scheme of each backend environment. The hosts are settings of the deployment. */
export const envDomains: Record<Environment, { domain: string; scheme: 'http' | 'https' }> = {
  dev: { domain: 'api.dev.korlo.example', scheme: 'http' },
  test: { domain: 'api.test.korlo.example', scheme: 'http' },
  prepub: { domain: 'api.prepub.korlo.example', scheme: 'http' },
  production: { domain: 'api.korlo.example', scheme: 'https' },
};

export const isEnvironment = (key: string | undefined): key is Environment => !!key && key in envDomains;

/** The public document that says what may still be changed on a sales order after it was audited or sent. */
export const orderEditPermissionsUrl = isWeb
  ? '/api/public/order-edit-permissions.json'
  : 'https://static.korlo.example/order-edit-permissions.json';
