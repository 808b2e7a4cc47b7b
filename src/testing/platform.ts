import axios, { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

interface Answer {
  status?: number;
  data?: unknown;
  /** Where the answer came from in the end, when not from where it was asked. */
  url?: string;
}

type Platform = (request: InternalAxiosRequestConfig) => Answer | Promise<Answer>;

/** Answers the requests of rule tests in the platform's place. A thrown error is a broken connection. */
export function answerWith(platform: Platform) {
  axios.defaults.adapter = async (config) => {
    const { status = 200, data, url = config.url } = await platform(config);
    const response = { status, data, config, headers: {}, request: { responseURL: url } } as AxiosResponse;
    if (status < 300) return response;
    throw new AxiosError(`Request failed with status code ${status}`, 'ERR_BAD_RESPONSE', config, {}, response);
  };
}

/** A form's fields in the order in which they were put in. */
export const sentFields = (request: InternalAxiosRequestConfig) => [...(request.data as FormData).entries()];
