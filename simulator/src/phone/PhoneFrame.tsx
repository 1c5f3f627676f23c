import { type Ref, useEffect, useState } from 'react';
import './frame.css';

const body = { width: 399, height: 836, margin: 24 };

/** Makes the phone smaller in a low window, such as a laptop's, so that all of it can be seen. */
function useFittingScale(): number {
  // In a narrow window the phone fills the page.
  const fitting = () => (innerWidth <= 480 ? 1 : Math.min(1, (innerHeight - 2 * body.margin) / body.height));
  const [scale, setScale] = useState(fitting);
  useEffect(() => {
    const fit = () => setScale(fitting());
    addEventListener('resize', fit);
    return () => removeEventListener('resize', fit);
  }, []);
  return scale;
}

/** A phone of 375 × 812. Its screen is a page of its own, so that overlays stay inside. */
export function PhoneFrame({ address, ref }: { address: string; ref?: Ref<HTMLIFrameElement> }) {
  const scale = useFittingScale();
  // Only the picture is scaled. The page inside keeps its size.
  return (
    <div className="place" style={{ width: body.width * scale, height: body.height * scale }}>
      <div className="phone" style={{ transform: `scale(${scale})` }}>
        <iframe key={address} ref={ref} src={address} title="Phone" allow="clipboard-write; geolocation" />
      </div>
    </div>
  );
}
