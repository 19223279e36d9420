// npm run play: plays the walkthroughs of levels on all cores; of all levels when none is named. A folder names its family.

import { join } from 'node:path';
import { everyLevel, levelsNamed } from '../player/levels.ts';
import type { Report } from '../player/play.ts';
import { onAllCores } from './cores.ts';

const ROOT = join(import.meta.dirname, '..');

const named = process.argv.slice(2);
const wrong = named.filter(name => levelsNamed(name).length === 0);
if (wrong.length > 0) {
  console.error(
    `Levels have numbers, and families have folders: npm run play -- 29908 propBox, not ${wrong.join(' ')}`,
  );
  process.exit(1);
}

/** As much of the way to a failure as anybody reads. */
const LAST_STEPS = 30;

let passed = 0;
const failures: string[] = [];
function tell({ level, name, problem, steps, notes, seconds }: Report): void {
  console.log(
    `${problem === undefined ? '✓' : '✗'} ${level} ${name}${seconds ? `, ${Math.round(seconds)} s of play` : ''}`,
  );
  for (const note of notes) console.log(`    ${note}`);
  if (problem === undefined) passed++;
  else
    failures.push(
      [`${level} ${name}`, ...steps.slice(-LAST_STEPS), `✗ ${problem}`].join('\n').replaceAll('\n', '\n  '),
    );
}

await onAllCores<number, Report[]>({
  file: join(ROOT, 'player/level.ts'),
  does: 'playLevel',
  jobs: named.length > 0 ? named.flatMap(levelsNamed) : everyLevel(),
  tell({ job: level, ...done }) {
    const broken = (problem: string): Report[] => [
      { level, name: 'broke', passed: false, problem, steps: [], notes: [], seconds: 0 },
    ];
    for (const report of done.problem === undefined ? done.result : broken(done.problem)) tell(report);
  },
});

for (const failure of failures) console.log(`\n${failure}`);
console.log(`${failures.length > 0 ? '\n' : ''}${passed} passed, ${failures.length} failed`);
process.exitCode = failures.length > 0 ? 1 : 0;
