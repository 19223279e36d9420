// Part of npm run check: builds every scene, which finds the misspelt names that no type knows, and tips that mark too few deeds.

import { levelIds } from '../workshop/files.ts';
import { unheardIn } from '../workshop/heard.ts';
import { sceneOf } from '../workshop/levels.ts';
import { unmarkedIn } from '../workshop/marks.ts';

let wrong = 0;
const tell = (message: string) => {
  wrong++;
  console.error(message);
};
for (const level of levelIds())
  await sceneOf(level).then(
    scene => [...unheardIn(scene!), ...unmarkedIn(scene!)].forEach(tell),
    (error: Error) => tell(error.message),
  );
process.exit(wrong > 0 ? 1 : 0);
