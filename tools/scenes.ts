// Part of npm run check: builds every scene, which finds the misspelt names that no type knows.

import { levelIds, sceneOf } from '../workshop/levels.ts';

let wrong = 0;
for (const level of levelIds())
  await sceneOf(level).catch((error: Error) => {
    wrong++;
    console.error(error.message);
  });
process.exit(wrong > 0 ? 1 : 0);
