import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** Thrown by a route, it becomes the answer that the real services give: a status, a code and a message. */
export const refusal = (status: ContentfulStatusCode, code?: string, message?: string, data?: unknown) =>
  new HTTPException(status, { res: Response.json({ code, message, data }, { status }) });
