/** Somebody runs along a road without an end while walls come at him: a makeover that `runs`. */
export { SwipeWallLevelBase as LaneRunnerLevelBase } from '../../stagecraft/SwipeWallLevelBase.ts';
