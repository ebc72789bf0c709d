import {
  type ContentQueryOptions,
  parseContent,
  type QueryParams,
  toQueryString,
  useContentQuery,
} from 'core/content';
import { type Story, transformStoriesCMSDataToStoryData } from './storyData';

const path = '/v1/kova-v2/story_group';
const include = ['stories', 'stories.channel'];

/** This endpoint expects a list as a repeated parameter: `include=a&include=b`. */
const paramsSerializer = (params: QueryParams) =>
  Object.entries(params)
    .flatMap(([name, value]) => [value].flat().map((item) => toQueryString({ [name]: item })))
    .filter(Boolean)
    .join('&');

const transform = (body: string) => transformStoriesCMSDataToStoryData(parseContent(body));

type Request = { cmsKey: string; options?: ContentQueryOptions<Story[]> };

/** Loads all stories of a group. */
export const useKOVAV2Stories = ({ cmsKey, options }: Request) =>
  useContentQuery(
    {
      queryKey: [cmsKey, include],
      path,
      query: { key: cmsKey },
      include,
      params: { imageRewrite: undefined },
      paramsSerializer,
      transform,
      traceName: path,
      isAlwaysBritish: true,
    },
    options,
  );
