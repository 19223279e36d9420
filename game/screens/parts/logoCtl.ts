import { Component } from '../../../engine/component.ts';
import type { Node } from '../../../engine/node.ts';
import { Sprite } from '../../../engine/sprite.ts';
import { has } from '../../SdkConfig.ts';
import { loadImg } from '../../services/MyTool.ts';

const LOGOS = ['logo_morul', 'logo_sunoba', 'logo_kepla'] as const;
const logoName = (): string => LOGOS.find(logo => has(logo)) ?? 'logo';

/** Shows the logo of this edition, so that one prefab serves them all. */
export class logoCtl extends Component {
  /** The picture; its own node's, if the prefab names no other. */
  imgLogo: Node | undefined;
  isSmallLogo = false;

  override start(): void {
    const sprite = (this.imgLogo ?? this.node).get(Sprite)!;
    if (!this.isSmallLogo) loadImg(`/logo/${logoName()}`, sprite);
    else if (has('smallLogo')) loadImg(`/logo/${logoName()}_s`, sprite); // others keep the one in the prefab
  }
}
