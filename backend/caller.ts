import type { FastifyInstance } from 'fastify';
import { PASSWORD } from './seed/people';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** Signs somebody in for a test, and calls the backend as them. */
export async function signIn(server: FastifyInstance, { phone }: { phone: string }) {
  const login = await server.inject(`/api/login?username=${phone}&password=${PASSWORD}`);
  const authorization = `Bearer ${login.json().access_token}`;
  return async (method: Method, url: string, payload?: object) =>
    (await server.inject({ method, url, headers: { authorization }, payload })).json();
}
