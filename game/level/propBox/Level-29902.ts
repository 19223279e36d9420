import type scene from './Level-29902.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** What he likes about a girl, she spoils with one thing. */
export default class Level29902 extends VisitorLevelBase<typeof scene> {}
