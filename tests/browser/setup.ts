/** Before the browser tests: builds the page as players get it, and serves it. */
import fs from 'node:fs';
import path from 'node:path';
import type { TestProject } from 'vitest/node';
import { buildPage } from '../../scripts/buildPage.ts';
import { servePage } from '../../scripts/pageServer.ts';
import { CACHE } from '../../scripts/paths.ts';

declare module 'vitest' {
  export interface ProvidedContext {
    /** Where the built page is served. */
    page: string;
  }
}

export default async function setup(project: TestProject): Promise<() => Promise<void>> {
  const folder = path.join(CACHE, `page-${process.pid}`);
  await buildPage(folder);
  const server = await servePage(folder);
  project.provide('page', server.address);
  return async () => {
    await server.close();
    fs.rmSync(folder, { recursive: true, force: true });
  };
}
