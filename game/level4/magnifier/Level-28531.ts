/*
 * Ties the shared under-glass level class to the teachers' scene by type alone; the import
 * vanishes at run time and the class adds no behaviour of its own.
 */
import type scene from './Level-28531.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

/**
 * Names used by the inherited code are checked against this scene through the type argument, so
 * the body stays empty.
 */
export default class Level28531 extends UnderGlassLevelBase<typeof scene> {}
