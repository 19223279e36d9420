/*
 * Gives the shared under-glass level class the type of one scene; the behaviour is inherited, and
 * the type-only import loads nothing when the program runs.
 */
import type scene from './Level-28530.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

/**
 * The empty body is enough, as the type argument is what sets this class apart from its siblings.
 */
export default class Level28530 extends UnderGlassLevelBase<typeof scene> {}
