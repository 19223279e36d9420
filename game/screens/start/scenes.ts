import { stage } from '../../../engine/stage.ts';
import { loadPrefab } from '../../common/bundle.ts';
import { loadPatiently } from '../../services/patience.ts';

/** Shows a scene in place of the one before. What must be there for it comes `first`. */
export async function changeScene(name: 'splashScene' | 'mainScene', first?: Promise<unknown>): Promise<void> {
  const [prefab] = await Promise.all([loadPatiently(() => loadPrefab('local', `/prefab/${name}`)), first]);
  stage.show(prefab.build());
}
