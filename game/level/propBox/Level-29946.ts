import type scene from './Level-29946.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Each thing sends the girl out, and she notices that nobody sees her. The oranges on the altar tell her why too early. */
export default class Level29946 extends VisitorLevelBase<typeof scene> {}
