import type { AxiosInstance, CreateAxiosDefaults } from 'axios';

/** A client whose "Cookie" and "Set-Cookie" headers can be written and read on every platform. */
export type CreateHttpClient = (settings: CreateAxiosDefaults) => AxiosInstance;
