/*
 * Waits for `mainScript` where the screens' code comes apart, and only then moves to
 * `splashScene`; elsewhere it moves on at once.
 */
import { Component } from '../../../engine/component.ts';
import { has } from '../../SdkConfig.ts';
import { bringCode } from './MyLoadSubAssetsCtl.ts';
import { changeScene } from './scenes.ts';

/** The very first scene: nothing to see. */
export class loadScene extends Component {
  override async start(): Promise<void> {
    if (has('screensApart')) await bringCode('mainScript');
    await changeScene('splashScene');
  }
}
