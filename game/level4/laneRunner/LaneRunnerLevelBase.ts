/** Somebody runs along a road without an end while walls come at him: a makeover that `runs`. */
export { WallMakeoverLevelBase as LaneRunnerLevelBase } from '../../stagecraft/WallMakeoverLevelBase.ts';
