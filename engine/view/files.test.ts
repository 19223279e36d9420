import { afterEach, expect, test, vi } from 'vitest';
import { webFiles } from './files.ts';

/** A line whose other end is in the hands of the test. */
class Line {
  static last: Line;
  status = 0;
  statusText = '';
  response = '';
  onprogress = () => {};
  onload = () => {};
  onloadend = () => {};
  constructor() {
    Line.last = this;
  }
  open() {}
  send() {}
  abort() {
    this.onloadend();
  }

  say(piece: string) {
    this.response += piece;
    this.onprogress();
  }
  end(status = 200, statusText = 'OK') {
    Object.assign(this, { status, statusText });
    this.onload();
    this.onloadend();
  }
}

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a file may come slowly, but a line that says nothing any more is given up', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('document', { baseURI: 'http://here/' });
  vi.stubGlobal('XMLHttpRequest', Line);

  const slow = webFiles('.').text('slow');
  for (const piece of ['a ', 'slow ', 'line']) {
    vi.advanceTimersByTime(14_000);
    Line.last.say(piece);
  }
  Line.last.end();
  expect(await slow).toBe('a slow line');

  const waiting = webFiles('.').text('waiting');
  const waitingLine = Line.last;
  for (let i = 0; i < 3; i++) {
    const before = webFiles('.').text(`before ${i}`);
    vi.advanceTimersByTime(6_000);
    Line.last.end();
    await before;
  }
  waitingLine.say('its turn');
  waitingLine.end();
  expect(await waiting, 'the browser asked for others first').toBe('its turn');

  const dead = webFiles('.').text('dead');
  Line.last.say('half a');
  vi.advanceTimersByTime(16_000);
  await expect(dead).rejects.toThrow('http://here/dead: no answer');

  const missing = webFiles('.').text('missing');
  Line.last.end(404, 'Not Found');
  await expect(missing).rejects.toThrow('http://here/missing: 404 Not Found');
  expect(vi.getTimerCount()).toBe(0);
});
