import { AnswerLevelBase } from './AnswerLevelBase.ts';
import type scene from './Level-24869.scene.ts';

/** What passes the window is the excuse that nobody has used yet. */
export default class Level24869 extends AnswerLevelBase<typeof scene> {}
