import type { AxiosInstance, CreateAxiosDefaults } from 'axios';

/** Creates a client that can write "Cookie" and read "Set-Cookie" headers on every platform. */
export type CreateHttpClient = (settings: CreateAxiosDefaults) => AxiosInstance;
