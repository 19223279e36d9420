import type scene from './Level-24514.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** A mother and her son. Her own mother has the last word. */
export default class Level24514 extends ReplyDuelLevel<typeof scene> {}
