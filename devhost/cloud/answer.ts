import type { IncomingMessage, ServerResponse } from 'node:http';
import { type Api, apis } from './apis';
import type { CloudRequest } from './CloudRequest';
import { controls } from './controls';
import { documentAt } from './documents';
import { findEndpoint } from './findEndpoint';
import { holdAnswer, takeForcedAnswer } from './forcedAnswers';
import { Refusal } from './Refusal';
import { readRequest } from './readRequest';
import type { ForcedAnswer } from './World';

interface Reply {
  /** 0 stands for a lost connection. */
  status?: number;
  type?: string;
  body?: unknown;
}

/** Answers a request to the cloud. The address is the part after "/cloud". */
export async function answer(message: IncomingMessage, response: ServerResponse): Promise<void> {
  const { status = 200, type = 'application/json', body } = await replyTo(message).catch(badRequest);
  if (status === 0) {
    // The connection breaks in the middle of the answer. If it broke before that, browsers would silently send the
    // request again.
    response.writeHead(200, { 'Content-Length': 2 }).write('{', () => message.socket.destroy());
    return;
  }
  response.writeHead(status, { 'Content-Type': type });
  response.end(typeof body === 'string' || Buffer.isBuffer(body) ? body : JSON.stringify(body));
}

function badRequest(error: unknown): Reply {
  if (error instanceof Refusal) return { status: 400, type: 'text/plain', body: error.message };
  throw error;
}

async function replyTo(message: IncomingMessage): Promise<Reply> {
  const request = await readRequest(message);
  const control = controls[`${request.method} ${request.api}${request.path}`];
  if (control) return { body: control(request) ?? {} };

  const forced = takeForcedAnswer(request);
  const api = apis[request.api];
  const own: Reply = api ? { body: ask(api, request, forced) } : documentAt(request);
  if (forced?.delay) await holdAnswer(request, forced.delay);
  return { ...own, ...chosenReply(forced) };
}

/**
 * The chosen status and body. Null is a body too. A text that starts with "<" is sent as HTML, like the error page of a
 * proxy.
 */
function chosenReply({ status, answer }: Partial<ForcedAnswer> = {}): Reply {
  const type = typeof answer === 'string' && answer.startsWith('<') ? 'text/html' : 'application/json';
  return { ...(status !== undefined && { status }), ...(answer !== undefined && { type, body: answer }) };
}

function ask(api: Api, request: CloudRequest, forced?: ForcedAnswer): object | undefined {
  const { world, api: name, method, path, headers, fields } = request;
  world.requests.push({ api: name, method, path, headers, fields });
  // A request that is answered as refused or lost isn't carried out, so that the world fits its answers.
  const { status = 200, answer } = forced ?? {};
  if (status !== 200 || (answer !== undefined && !api.isAccepted(Object(answer)))) return undefined;
  try {
    return api.accept(findEndpoint(api.endpoints, request)());
  } catch (refusal) {
    if (refusal instanceof Refusal) return api.refuse(refusal);
    throw refusal;
  }
}
