import type { Api } from '../api';

export interface Person {
  userId: number;
  phone: string;
  realName: string;
}

export const seedUsers = (): Person[] => [];

export function addUsers(_api: Api) {}
