import { generateApplyLink } from '@/analytics/legacy';
import { useNavigate } from '@/navigation/useNavigate';

/** Opens the partner's application on top of the screen. Answers whether the offer has one. */
export const useApply = () => {
  const { openPage } = useNavigate();
  return (offer: Parameters<typeof generateApplyLink>[0], impressionId: string | undefined, attributes: object) => {
    if (!offer.cta?.link && !offer.applyLink) return false;
    openPage(generateApplyLink(offer, impressionId, attributes), { pushToContainer: true });
    return true;
  };
};
