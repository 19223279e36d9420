import type scene from './Level-26873.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** A husband is asked about his pay while a parrot listens that can't stand lies. */
export default class Level26873 extends ReplyDuelLevel<typeof scene> {}
