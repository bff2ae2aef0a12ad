// Runs in the app's page before the app, and stands for the phone around it: it shows a message that has come. A tap on
// it hands its code over, through the interface that browsers on phones have for that.
{
  let takeCode = () => undefined;
  let card;

  const credentials = navigator.credentials;
  const get = (request) => {
    if (!request?.otp) return credentials?.get(request);
    return new Promise((resolve, reject) => {
      takeCode = (code) => resolve({ code });
      request.signal?.addEventListener('abort', () => reject(request.signal.reason));
    });
  };
  Object.defineProperty(navigator, 'credentials', { value: { get } });
  window.OTPCredential ??= class {};

  const line = (text, style) => Object.assign(document.createElement('div'), { textContent: text, style });

  const show = (text, code) => {
    card?.remove();
    card = document.createElement('button');
    card.style = `position:fixed;top:8px;left:50%;transform:translateX(-50%);z-index:99999;
      width:min(374px,calc(100vw - 16px));padding:12px 16px;border:0;border-radius:16px;text-align:left;
      font:14px/20px Inter-Regular,sans-serif;color:#222;background:#fff;box-shadow:0 4px 24px #0004;cursor:pointer`;
    card.append(
      line('Messages · now', 'font-size:12px;color:#757575'),
      line(text, ''),
      line('Tap to fill in', 'font-family:Inter-SemiBold,sans-serif;color:#737530'),
    );
    const shown = card;
    card.onclick = () => {
      shown.remove();
      takeCode(code);
    };
    document.body.append(card);
    setTimeout(() => shown.remove(), 20_000);
  };

  new EventSource('/shop/messages').onmessage = ({ data }) => {
    const { text, code } = JSON.parse(data);
    show(text, code);
  };
}
