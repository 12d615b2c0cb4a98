import { withSession } from '@/actions/account/withSession'
import { reSetRetailersFloor, setRetailersFloorError } from '@/store/retailers'
import type { AppDispatch } from '@/store/rootStore'
import { getRetailersFloorData } from './retailers'

/** Loads the floors of the Retailers tab afresh. */
export const requestFloors = () => (dispatch: AppDispatch) => {
  dispatch(reSetRetailersFloor())
  const load = () => void dispatch(getRetailersFloorData())
  void dispatch(withSession(load, () => dispatch(setRetailersFloorError(true))))
}
