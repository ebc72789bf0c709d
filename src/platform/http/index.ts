import axios from 'axios';
import type { CreateHttpClient } from './port';

export const createHttpClient: CreateHttpClient = (settings) => axios.create(settings);
