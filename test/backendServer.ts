import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { answer } from 'simulator/backend';
import { formFields } from 'simulator/backend/formFields';
import type { BackendRequest } from 'simulator/backend/http';

async function bodyOf(message: IncomingMessage) {
  const chunks: Buffer[] = [];
  for await (const chunk of message) chunks.push(chunk);
  const content = Buffer.concat(chunks);
  const type = message.headers['content-type'] ?? '';
  if (type.startsWith('multipart/form-data')) {
    // React Native's types know less of a form than Node does.
    const form: unknown = await new Response(content, { headers: { 'content-type': type } }).formData();
    return formFields(form as FormData);
  }
  return content.length > 0 ? JSON.parse(content.toString()) : undefined;
}

async function respond(message: IncomingMessage, response: ServerResponse) {
  const { pathname, searchParams } = new URL(message.url ?? '', 'http://backend');
  const { status, body, headers } = await answer({
    method: message.method as BackendRequest['method'],
    path: pathname.replace('/api/v4', ''),
    query: searchParams,
    headers: message.headers as Record<string, string>,
    body: await bodyOf(message),
  });
  response.writeHead(status, { 'content-type': 'application/json', ...headers });
  response.end(body === undefined ? undefined : JSON.stringify(body));
}

/** The simulated backend behind a real connection: begins at `address`, which serves as `BASE_URL`. */
export async function startServer() {
  const server = createServer((message, response) => {
    // Who gets no answer sees the connection break.
    respond(message, response).catch(() => message.socket.destroy());
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return {
    address: `http://127.0.0.1:${port}`,
    stop() {
      server.closeAllConnections();
      return new Promise<void>((resolve) => server.close(() => resolve()));
    },
  };
}
