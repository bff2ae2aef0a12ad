import type { RequestParams } from '../urls';
import { filled } from './fields';

/** Takes the user id, the access token and the kind of login, each with the name that it is stored under. */
export const getLogout = ([userId, token, loginType]: readonly (readonly [
  name: string,
  value: string | null,
])[]): RequestParams =>
  filled({
    userLoginId: userId?.[1],
    ...(loginType?.[1] !== 'true' && { vlrAccessToken: token?.[1] }),
  });
