/*
 * Reads the files of a built web app from one folder and sends content with headers for its type,
 * caching and compression. The class yields bytes, or undefined where nothing can be read; the
 * sending function takes bytes and a path, and decides everything from the path and the request's
 * headers. Compressed results outlive a request only for paths that count as hashed.
 */
import { readFile } from 'node:fs/promises';
import { extname, join, normalize, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

import type { FastifyReply, FastifyRequest } from 'fastify';

import { escapeHTML } from './html';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml; charset=utf-8',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

const gzipped = promisify(gzip);
const brotlied = promisify(brotliCompress);
/**
 * The order is the preference: a browser that offers both gzip and br gets br.
 */
const encoders: Record<string, (content: Buffer) => Promise<Buffer>> = {
  br: (content) => brotlied(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: (content) => gzipped(content),
};

// Shared by all servers of one process: a named, hashed file has the same bytes for each of them.
const compressed = new Map<string, Promise<Buffer>>();

/**
 * Tests the content type, not the extension: ".js" passes through "text/javascript", while ".png"
 * and unknown extensions do not.
 */
const isCompressible = (extension: string) => /text|json|svg|ttf/.test(types[extension] ?? '');
const isHashed = (path: string) => path.startsWith('/_expo/') || path.startsWith('/assets/');

export function sendFile(request: FastifyRequest, reply: FastifyReply, path: string, content: Buffer) {
  const extension = extname(path);
  const hashed = isHashed(path);
  reply
    .header('content-type', types[extension] ?? 'application/octet-stream')
    .header('cache-control', hashed ? 'public, max-age=31536000, immutable' : 'no-cache');
  if (!isCompressible(extension)) return reply.send(content);

  const offered = String(request.headers['accept-encoding'] ?? '');
  const encoding = Object.keys(encoders).find((name) => offered.includes(name));
  // Set before the uncompressed reply as well, so that caches keep the variants of one address
  // apart.
  reply.header('vary', 'accept-encoding');
  if (!encoding) return reply.send(content);
  reply.header('content-encoding', encoding);
  // Content under an unhashed path may differ between requests, so it is compressed each time.
  if (!hashed) return encoders[encoding](content).then((body) => reply.send(body));

  const key = `${encoding} ${path}`;
  const body = compressed.get(key) ?? encoders[encoding](content);
  // Keeps the promise, not the bytes, so that requests arriving during a compression wait for the
  // same one.
  compressed.set(key, body);
  return body.then((bytes) => reply.send(bytes));
}

/** The files of a built web app. */
export class WebApp {
  constructor(private readonly folder: string) {}

  async file(path: string): Promise<Buffer | undefined> {
    const file = normalize(join(this.folder, decodeURIComponent(path)));
    // Decoding and normalizing come first, so "%2e%2e" counts as "..". The separator matters: for
    // a folder "dist", "dist-old/a.js" must not match.
    if (!file.startsWith(normalize(this.folder + sep))) return undefined;
    return readFile(file).catch(() => undefined);
  }

  /** The app's one page, told what this server knows and the build does not. */
  async page(facts: Record<string, string>) {
    const html = (await this.file('/index.html'))?.toString();
    if (html === undefined) return undefined;
    const metas = Object.entries(facts).map(
      ([name, content]) => `<meta name="${name}" content="${escapeHTML(content)}">`,
    );
    // A function as replacement keeps "$&" and the like in a fact literal.
    return Buffer.from(html.replace('<head>', () => `<head>${metas.join('')}`));
  }
}
