import { BehaviorSubject, type Observable } from 'rxjs';
import { QXPluginStateSyncTurboModule } from '../host/QXPluginStateSyncTurboModule';
import { tellHost } from '../host/tellHost';
import type { IotUser } from '../http/iotSignature';
import { QXLog } from '../log/QXLog';
import type { FeatureCacheService } from './FeatureCacheService';
import { isSignedIn, type LoginResponse } from './LoginResponse';
import { forgetUser } from './signedInUser';

interface Options {
  /** Whether to read the host's session when the service is built. */
  readsAtStart?: boolean;
}

/** The session as this plug-in knows it. The host owns the session, so it is told of every change. */
export class UserService {
  /** An empty record while signed out. */
  private readonly login = new BehaviorSubject<LoginResponse>({});
  readonly loginObservable: Observable<LoginResponse> = this.login.asObservable();

  constructor(
    private readonly featureCacheService: FeatureCacheService,
    { readsAtStart = false }: Options = {},
  ) {
    if (!readsAtStart) return;
    this.checkAndInit();
    QXLog.log('UserService', 'constructor');
  }

  /**
   * Reads the host's session. Returns 1 when the host answered, else 0, also when it can't be told of the session. If
   * the user signs in or out meanwhile, the answer is dropped.
   */
  async checkAndInit(): Promise<0 | 1> {
    const held = this.login.value;
    try {
      const response = await this.featureCacheService.loadLoginResponse();
      if (this.login.value !== held) return 1;
      if (isSignedIn(response)) {
        this.begin(response);
        const told = this.sendLoginResponse();
        tellHost(() => told);
      } else QXLog.log('登录初始化失败');
      return 1;
    } catch {
      QXLog.log('登录初始化失败');
      return 0;
    }
  }

  isLogin(): boolean {
    return isSignedIn(this.login.value);
  }

  getLoginResonse(): LoginResponse | null {
    const response = this.login.value;
    QXLog.log(
      isSignedIn(response) ? 'getLoginResonse -> 已登录 准备获取 getValue' : 'getLoginResonse -> 未登录',
    );
    return isSignedIn(response) ? response : null;
  }

  getToken(): string {
    return this.login.value.token || '';
  }

  getIotUser(): IotUser | undefined {
    return this.login.value.qxiot;
  }

  afterLogin(response: LoginResponse): void {
    this.begin(response);
    this.syncLoginResponse();
  }

  triggerLogin(response: LoginResponse): void {
    this.begin(response);
    this.triggerLoginResponse();
  }

  syncLoginResponse(): void {
    tellHost(() => this.sendLoginResponse());
  }

  triggerLoginResponse(): void {
    const data = JSON.stringify(this.getLoginResonse());
    tellHost(() => QXPluginStateSyncTurboModule?.triggerLogin({ data }, true));
  }

  doLocalLogoutAndSync(uid: number): void {
    tellHost(() => QXPluginStateSyncTurboModule?.doLogout({ data: JSON.stringify({ uid }) }));
    forgetUser();
    this.login.next({});
  }

  async logout(): Promise<true> {
    QXLog.log('RN 页面 logout！');
    this.doLocalLogoutAndSync(this.getLoginResonse()?.uid ?? 0);
    return true;
  }

  private sendLoginResponse(): unknown {
    return QXPluginStateSyncTurboModule?.afterLogin({ data: JSON.stringify(this.getLoginResonse()) });
  }

  private begin(response: LoginResponse): void {
    const { uid } = this.login.value;
    if (uid && uid !== response.uid) forgetUser();
    this.login.next(response);
  }
}
