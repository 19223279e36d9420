import { Component } from '../../../engine/component.ts';
import { MyConstans, PLATFORM } from '../../SdkConfig.ts';
import { loadPatiently } from '../../services/patience.ts';
import { loadsScreensApart, subpackages } from './MyLoadSubAssetsCtl.ts';
import { changeScene } from './scenes.ts';

/** The very first scene: nothing to see. */
export class loadScene extends Component {
  override async start(): Promise<void> {
    if (loadsScreensApart(PLATFORM[MyConstans.getCustomPlatform()]!))
      await loadPatiently(() => subpackages.load('mainScript'));
    await changeScene('splashScene');
  }
}
