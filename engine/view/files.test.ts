import { afterEach, expect, test, vi } from 'vitest';
import { webFiles } from './files.ts';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a file may come slowly, but a line that says nothing any more is given up', async () => {
  vi.useFakeTimers();
  let say = (_piece: string) => {};
  let end = () => {};
  const fetch = async (_: URL, { signal }: { signal: AbortSignal }) => {
    const body = new ReadableStream({
      start(line) {
        say = piece => line.enqueue(new TextEncoder().encode(piece));
        end = () => line.close();
        signal.addEventListener('abort', () => line.error(signal.reason));
      },
    });
    return new Response(body);
  };
  vi.stubGlobal('document', { baseURI: 'http://here/' });
  vi.stubGlobal('fetch', fetch);

  const slow = webFiles('.').text('slow');
  for (const piece of ['a ', 'slow ', 'line']) {
    await vi.advanceTimersByTimeAsync(14_000);
    say(piece);
  }
  await vi.advanceTimersByTimeAsync(1);
  end();
  expect(await slow).toBe('a slow line');

  const dead = expect(webFiles('.').text('dead')).rejects.toThrow('no answer');
  await vi.advanceTimersByTimeAsync(1);
  say('half a');
  await vi.advanceTimersByTimeAsync(16_000);
  await dead;
});
