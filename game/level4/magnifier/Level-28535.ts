/*
 * Ties the shared under-glass level class to the scene of the seven suitors by type alone; no
 * scene code is loaded through this import.
 */
import type scene from './Level-28535.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

/**
 * Nothing is overridden, so a change in the base class reaches this level directly.
 */
export default class Level28535 extends UnderGlassLevelBase<typeof scene> {}
