import { Component } from '../../../engine/component.ts';
import type { Node } from '../../../engine/node.ts';
import { Sprite } from '../../../engine/sprite.ts';
import { isTarget } from '../../SdkConfig.ts';
import { loadImg } from '../../services/MyTool.ts';

function logoName(): string {
  const isMorul = isTarget(
    'ZJTD_morul',
    'ANDROID_morul',
    'ANDROID_taptap_morul',
    'IOS',
    'IOS_HW',
    'H5_NO_ADS_morul',
    'H5_NO_ADS_morul_clean',
  );
  if (isMorul) return 'logo_morul';
  if (isTarget('WX_sunoba')) return 'logo_sunoba';
  return isTarget('ZJTD_kepla') ? 'logo_kepla' : 'logo';
}

/** Shows the logo of this edition, so that one prefab serves them all. */
export class logoCtl extends Component {
  /** The picture; its own node's, if the prefab names no other. */
  imgLogo: Node | undefined;
  isSmallLogo = false;

  override start(): void {
    const sprite = (this.imgLogo ?? this.node).get(Sprite)!;
    if (!this.isSmallLogo) loadImg(`/logo/${logoName()}`, sprite);
    else if (isTarget('ZJTD')) loadImg(`/logo/${logoName()}_s`, sprite); // others keep the one in the prefab
  }
}
