// npm run play: plays the walkthroughs of levels on all cores; of all levels when none is named. A folder
// names its family, and a class all levels that stand on it.

import { join } from 'node:path';
import { everyLevel, levelsNamed } from '../player/levels.ts';
import type { Report } from '../player/play.ts';
import { onAllCores } from './cores.ts';
import { levelsOn } from './kinds.ts';

const ROOT = join(import.meta.dirname, '..');

const words = process.argv.slice(2);
const named = words.map(word => (/^[A-Z]/.test(word) ? levelsOn(word) : levelsNamed(word)));
const wrong = words.filter((_, i) => named[i]!.length === 0);
if (wrong.length > 0) {
  console.error(
    `Levels have numbers, and families have folders or classes: npm run play -- 29908 propBox TrayLevelBase, not ${wrong.join(' ')}`,
  );
  process.exit(1);
}

/** As much of the way to a failure as anybody reads. */
const LAST_STEPS = 30;

let passed = 0;
const failures: string[] = [];
function tell(level: number, { name, problem, steps = [], notes = [], seconds }: Report): void {
  console.log(`${problem ? '✗' : '✓'} ${level} ${name}${seconds ? `, ${Math.round(seconds)} s of play` : ''}`);
  for (const note of notes) console.log(`    ${note}`);
  if (!problem) passed++;
  else
    failures.push(
      [`${level} ${name}`, ...steps.slice(-LAST_STEPS), `✗ ${problem}`].join('\n').replaceAll('\n', '\n  '),
    );
}

await onAllCores<number, Report[]>({
  file: join(ROOT, 'player/level.ts'),
  does: 'playLevel',
  jobs: named.length > 0 ? [...new Set(named.flat())] : everyLevel(),
  tell({ job: level, ...done }) {
    const reports = done.problem === undefined ? done.result : [{ name: 'broke', problem: done.problem }];
    for (const report of reports) tell(level, report);
  },
});

for (const failure of failures) console.log(`\n${failure}`);
console.log(`${failures.length > 0 ? '\n' : ''}${passed} passed, ${failures.length} failed`);
process.exitCode = failures.length > 0 ? 1 : 0;
