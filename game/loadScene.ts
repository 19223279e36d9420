import { Component } from '../engine/component.ts';
import { loadPatiently } from './common/patience.ts';
import { subpackages } from './MyLoadSubAssetsCtl.ts';
import { MyConstans, PLATFORM } from './SdkConfig.ts';
import { changeScene } from './scenes.ts';

/** Hosts that split the game's code: its main part must come before anything else. */
const SPLIT = /^(?:WX|ZJTD|KS|QQ|HUAWEI)/;

/** The very first scene: nothing to see. */
export class loadScene extends Component {
  override async start(): Promise<void> {
    if (SPLIT.test(PLATFORM[MyConstans.getCustomPlatform()]!))
      await loadPatiently(() => subpackages.load('mainScript'));
    await changeScene('splashScene');
  }
}
